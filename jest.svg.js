/** Gives an .svg file as the bundle does: a component that draws it. */
module.exports = {
  process: (svg) => ({
    code: `
      const { createElement } = require('react');
      const { default: Svg, parse } = require('react-native-svg');
      const { props, children } = parse(${JSON.stringify(svg)});
      module.exports = (given) => createElement(Svg, { ...props, ...given }, ...children);
    `,
  }),
};
