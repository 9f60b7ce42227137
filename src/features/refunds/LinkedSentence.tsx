import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { Circle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface LinkedSentenceProps {
  before: string;
  link: string;
  after?: string;
  /** Without it, agreeing to leave the app opens nothing. */
  url?: string;
  hasBullet?: boolean;
}

/** A sentence that leads to a web page. */
export const LinkedSentence = ({
  before,
  link,
  after = '',
  url,
  hasBullet = false,
}: LinkedSentenceProps) => (
  <ActionModal
    accessibilityLabel={`${before}${link}${after}`}
    accessibilityHintUrl={url}
    onAgree={() => openUrl(url)}
  >
    <Row>
      {hasBullet && <Bullet width={6} height={6} />}
      <Words>
        {before}
        <Link>{link}</Link>
        {after}
      </Words>
    </Row>
  </ActionModal>
);

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Bullet = styled(Circle)(({ theme }) => ({
  marginTop: 7,
  color: theme.semantic.icon.secondary,
}));

const Words = styled(BaseText)(({ theme }) => ({
  flex: 1,
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
