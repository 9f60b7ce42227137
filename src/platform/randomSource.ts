// A browser has strong random numbers itself.
