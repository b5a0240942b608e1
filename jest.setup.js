// What every browser has and the test page lacks.
const { TextDecoder, TextEncoder } = require('node:util')

Object.assign(globalThis, { TextDecoder, TextEncoder })
HTMLMediaElement.prototype.load = () => {}
