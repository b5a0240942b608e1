// A tablet has its script from the start.
