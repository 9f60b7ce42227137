/** For the generated native projects: a template that no longer has the place stops the build. */
const replaceOnce = (text, from, to) => {
  if (!text.includes(from)) throw new Error(`The native project no longer has ${from}.`);
  return text.replace(from, to);
};

module.exports = { replaceOnce };
