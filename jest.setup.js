// What every browser has and the test page lacks.
const { TextDecoder, TextEncoder } = require('node:util')

Object.assign(globalThis, { TextDecoder, TextEncoder })
HTMLMediaElement.prototype.load = () => {}

// A busy machine takes its time.
require('@testing-library/dom').configure({ asyncUtilTimeout: 10_000 })
