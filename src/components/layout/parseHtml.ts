import { Parser } from 'htmlparser2';

export type HtmlElement = {
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
};
export type HtmlNode = string | HtmlElement;

const blockTags = new Set(
  'address article aside blockquote dd div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr li main nav ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);
const silentTags = new Set(['script', 'style', 'title']);

export const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (blockTags.has(node.tag) || node.children.some(isBlock));

/** Reads HTML into nodes and collapses white space as a browser does. */
export const parseHtml = (html: string): HtmlNode[] => {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  let isAfterSpace = true;

  const breakLine = (tag: string) => {
    isAfterSpace ||= tag === 'br' || blockTags.has(tag);
  };
  const parser = new Parser({
    onopentag: (tag, attributes) => {
      const element = { tag, attributes, children: [] };
      open.at(-1)?.children.push(element);
      open.push(element);
      breakLine(tag);
    },
    onclosetag: (tag) => {
      open.pop();
      breakLine(tag);
    },
    ontext: (text) => {
      const parent = open.at(-1);
      const line = text.replace(/[ \t\r\n\f]+/g, ' ');
      const shown = isAfterSpace ? line.replace(/^ /, '') : line;
      if (!parent || silentTags.has(parent.tag) || !shown) return;
      parent.children.push(shown);
      isAfterSpace = shown.endsWith(' ');
    },
  });
  parser.end(html);
  return root.children;
};
