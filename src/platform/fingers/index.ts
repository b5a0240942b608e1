// On tablets a press may be long, slip or come beside a resting palm, and a finger keeps what it holds. Nothing to add.
export {}
