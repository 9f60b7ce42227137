import type { StyleProp, TextStyle } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { Circle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { ActionModal } from './ActionModal';

interface PageLinkTextProps {
  before: string;
  link: string;
  after?: string;
  /** Without it, agreeing to leave the app opens nothing. */
  url?: string;
  hasBullet?: boolean;
  style?: StyleProp<TextStyle>;
}

/** A text that as a whole opens a web page, once the customer agrees to leave the app. */
export const PageLinkText = ({
  before,
  link,
  after = '',
  url,
  hasBullet = false,
  style,
}: PageLinkTextProps) => {
  const start = `${before.trimEnd()} `;
  return (
    <ActionModal
      accessibilityLabel={start + link + after}
      accessibilityHintUrl={url}
      onAgree={() => openUrl(url)}
    >
      <Row>
        {hasBullet && <Bullet width={6} height={6} />}
        <Text style={style}>
          {start}
          <Link>{link}</Link>
          {after}
        </Text>
      </Row>
    </ActionModal>
  );
};

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Bullet = styled(Circle)(({ theme }) => ({
  marginTop: 7,
  color: theme.semantic.icon.secondary,
}));

const Text = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
