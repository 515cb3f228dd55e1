parent.connect(window)
