import type { ReactNode } from 'react';
import type { GestureResponderEvent, TextStyle } from 'react-native';
import { BaseText, type BaseTextProps } from '@/components/text/BaseText';
import type { HtmlElement, HtmlNode } from './parseHtml';

export type HtmlLook = {
  textProps?: Omit<BaseTextProps, 'children' | 'style'>;
  /** By tag. For a block element the style applies to its box. */
  tagsStyles: Readonly<Record<string, TextStyle>>;
  onLinkPress: (address: string) => void;
};

const bold = { fontWeight: 'bold' } as const;
const italic = { fontStyle: 'italic' } as const;
const underlined = { textDecorationLine: 'underline' } as const;

export const textStyles: Readonly<Record<string, TextStyle>> = {
  a: underlined,
  u: underlined,
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  th: bold,
  h1: bold,
  h2: bold,
  h3: bold,
  h4: bold,
  h5: bold,
  h6: bold,
};

/** Only web pages, mails and phone numbers open; any other address could run a script. */
const addressOf = ({ tag, attributes }: HtmlElement) => {
  const address = attributes.href?.trim() ?? '';
  return tag === 'a' && /^(https?:\/\/|mailto:|tel:)/i.test(address) ? address : undefined;
};

const renderNode = (node: HtmlNode, key: number, look: HtmlLook): ReactNode => {
  if (typeof node === 'string') return node;
  if (node.tag === 'br') return '\n';

  const address = addressOf(node);
  const link = address && {
    href: address,
    accessibilityRole: 'link' as const,
    onPress: (event: GestureResponderEvent) => {
      // Keeps a browser from following the link itself as well.
      event.preventDefault();
      look.onLinkPress(address);
    },
  };
  const style = (node.tag !== 'a' || address) && [textStyles[node.tag], look.tagsStyles[node.tag]];
  return (
    <BaseText key={key} {...look.textProps} {...link} style={style}>
      {node.children.map((child, index) => renderNode(child, index, look))}
    </BaseText>
  );
};

type HtmlTextProps = { nodes: readonly HtmlNode[]; textStyle: TextStyle; look: HtmlLook };

/** Renders inline nodes as one text. */
export const HtmlText = ({ nodes, textStyle, look }: HtmlTextProps) => {
  const last = nodes.at(-1);
  // As in a browser, a line break at the end adds no line, but a single one is an empty line.
  const isBreakLast = typeof last === 'object' && last.tag === 'br';
  const shown = isBreakLast ? nodes.slice(0, -1) : nodes;
  return (
    <BaseText {...look.textProps} style={textStyle}>
      {shown.length ? shown.map((node, index) => renderNode(node, index, look)) : ' '}
    </BaseText>
  );
};
