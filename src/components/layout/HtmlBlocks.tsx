import type { TextStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';
import { type HtmlLook, HtmlText, textStyles } from './HtmlText';
import { type HtmlElement, type HtmlNode, isBlock } from './parseHtml';
import { ViewRow } from './ViewRow';

/** Groups neighbouring inline nodes, so that each group becomes one text. */
const groupLines = (nodes: readonly HtmlNode[]) => {
  const groups: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = groups.at(-1);
    if (isBlock(node)) groups.push(node);
    else if (Array.isArray(last)) last.push(node);
    else groups.push([node]);
  }
  return groups;
};

type HtmlBlocksProps = {
  nodes: readonly HtmlNode[];
  parentTag?: string;
  textStyle: TextStyle;
  look: HtmlLook;
};

export const HtmlBlocks = ({ nodes, parentTag, textStyle, look }: HtmlBlocksProps) =>
  groupLines(nodes).map((group, index) => {
    const key = `${index}`;
    if (Array.isArray(group)) {
      return <HtmlText key={key} nodes={group} textStyle={textStyle} look={look} />;
    }
    const { tag, children } = group;
    const content = (
      <HtmlBlocks
        nodes={children}
        parentTag={tag}
        textStyle={{ ...textStyle, ...textStyles[tag] }}
        look={look}
      />
    );
    return (
      <Block key={key} $tag={tag} style={look.tagsStyles[tag]}>
        {tag === 'li' ? (
          <ViewRow>
            <Marker {...look.textProps} style={textStyle}>
              {parentTag === 'ol' ? `${index + 1}.` : '•'}
            </Marker>
            <ItemContent>{content}</ItemContent>
          </ViewRow>
        ) : (
          content
        )}
      </Block>
    );
  });

const Block = styled.View<{ $tag: string }>(({ theme, $tag }) => ({
  marginBottom: /^(ul|ol)$/.test($tag)
    ? theme.margins.md
    : /^(h\d|li)$/.test($tag)
      ? theme.margins.xs
      : 0,
}));

const Marker = styled(BaseText)({ minWidth: 20, paddingRight: 5 });

const ItemContent = styled.View({ flex: 1 });
