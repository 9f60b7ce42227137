/*
 * Shows an underlined title that asks for agreement in a modal before its address is opened.
 * `openUrl` is called from `onAgree` alone, so the press on the title does not open anything by
 * itself.
 */
import { ActionModal } from '@/components/modals/ActionModal';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';

interface CarbonLinkProps {
  url: string;
  /** The address by default. */
  title?: string;
  destination: string;
}

/** A link to a source of the figures. */
export const CarbonLink = ({ url, title = url, destination }: CarbonLinkProps) => (
  <ActionModal
    PressableComponent={Area}
    accessibilityLabel={title}
    accessibilityHintUrl={url}
    accessibilityHintDestination={destination}
    onAgree={() => openUrl(url)}
  >
    <Title>{title}</Title>
  </ActionModal>
);

/**
 * The hit slop extends the touch area of the small text by 20 on each side.
 */
const Area = styled.Pressable.attrs(() => ({ hitSlop: 20 }))({ flexShrink: 1 });

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.sm4,
  textDecorationLine: 'underline',
}));
