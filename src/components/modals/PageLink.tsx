import type { ReactNode } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { openUrl } from '@/services/links';
import { styled } from '@/theme/styled';
import { ActionModal } from './ActionModal';

interface PageLinkProps {
  label: string;
  url: string;
  /** What a screen reader calls the page. */
  destination?: string;
  /** Shown after the label. */
  icon?: ReactNode;
}

/** Opens a web page outside the app once the customer agrees to leave. */
export const PageLink = ({ label, url, destination, icon }: PageLinkProps) => (
  <ActionModal
    accessibilityLabel={label}
    accessibilityHintUrl={url}
    accessibilityHintDestination={destination}
    onAgree={() => openUrl(url)}
  >
    <Row>
      <Label>{label}</Label>
      {icon}
    </Row>
  </ActionModal>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.xs,
  paddingVertical: theme.paddings.xs1,
}));

const Label = styled(BaseText)(({ theme }) => ({
  flexShrink: 1,
  color: theme.semantic.text.title,
  fontSize: theme.fontSizes.sm5,
  fontWeight: 700,
  textDecorationLine: 'underline',
}));
