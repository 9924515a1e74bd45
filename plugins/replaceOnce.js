/** Changes a generated file, and says so when its template no longer has the place. */
module.exports = function replaceOnce(text, pattern, replacement) {
  if (!pattern.test(text)) throw new Error(`The project's template has changed: nothing fits ${pattern}`);
  return text.replace(pattern, replacement);
};
