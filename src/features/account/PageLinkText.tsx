import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

interface PageLinkTextProps {
  before: string;
  link: string;
  after?: string;
  url?: string;
}

/** A text that as a whole opens a web page, once the customer agrees to leave the app. */
export const PageLinkText = ({ before, link, after = '', url }: PageLinkTextProps) => {
  const start = `${before.trimEnd()} `;
  return (
    <ActionModal
      accessibilityLabel={start + link + after}
      accessibilityHintUrl={url}
      onAgree={() => openUrl(url)}
    >
      <Text>
        {start}
        <Link>{link}</Link>
        {after}
      </Text>
    </ActionModal>
  );
};

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));

const Link = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  textDecorationLine: 'underline',
}));
