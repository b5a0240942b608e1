// A font's number, as the bundler would give it.
module.exports = 1
