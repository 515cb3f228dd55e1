;(window.opener ?? parent).connect?.(window)
