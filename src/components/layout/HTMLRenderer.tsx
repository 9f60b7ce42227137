import { useMemo, useRef, useState } from 'react';
import type { TextStyle } from 'react-native';
import { ActionModal, type ActionModalHandle } from '@/components/modals/ActionModal';
import { openUrl } from '@/services/links';
import { useTheme } from '@/theme/ThemeProvider';
import { HtmlBlocks } from './HtmlBlocks';
import type { HtmlLook } from './HtmlText';
import { parseHtml } from './parseHtml';

type HTMLRendererProps = {
  source?: string | null;
  baseFontStyle?: TextStyle;
  defaultTextProps?: HtmlLook['textProps'];
  tagsStyles?: HtmlLook['tagsStyles'];
  /** By default a link opens once the customer agrees to leave the app. */
  onLinkPress?: (address: string) => void;
};

/** Our editors' tools leave web styles and empty elements behind. */
const clean = (html: string) =>
  html
    .replace(/style="[^"]*"/g, '')
    .replace(/<[^/>][^>]*>\s?<\/[^>]+>/g, '')
    .trim();

/** Renders HTML with the app's own components; scripts in it never run. */
export const HTMLRenderer = ({ source, onLinkPress, ...looks }: HTMLRendererProps) => {
  const { fontSizes, paddings, semantic } = useTheme();
  const html = typeof source === 'string' ? clean(source) : '';
  const nodes = useMemo(() => parseHtml(html), [html]);
  const question = useRef<ActionModalHandle>(null);
  const [address, setAddress] = useState('');

  if (!html) return null;

  const askToLeave = (link: string) => {
    setAddress(link);
    question.current?.setModalVisible(true);
  };
  const {
    baseFontStyle = { fontSize: fontSizes.md1, color: semantic.text.primary },
    defaultTextProps = { maxFontSizeMultiplier: 2 },
    tagsStyles = {
      p: { paddingBottom: paddings.md },
      a: { color: semantic.text.title, fontWeight: '500' },
    },
  } = looks;
  return (
    <>
      <HtmlBlocks
        nodes={nodes}
        textStyle={baseFontStyle}
        look={{
          textProps: defaultTextProps,
          tagsStyles,
          onLinkPress: onLinkPress ?? askToLeave,
        }}
      />
      {!onLinkPress && (
        <ActionModal
          ref={question}
          modalType={address.startsWith('http') ? 'link' : 'external'}
          onAgree={() => openUrl(address)}
        />
      )}
    </>
  );
};
