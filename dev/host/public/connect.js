parent.connect?.(window)
