const path = require('node:path');

/** Gives a picture as the browser's bundle does; the test runner's own stand-in cannot be drawn. */
module.exports = {
  process: (_content, file) => {
    const picture = { uri: `/${path.relative(__dirname, file)}`, width: 200, height: 100 };
    return { code: `module.exports = ${JSON.stringify(picture)};` };
  },
};
