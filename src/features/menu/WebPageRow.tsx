import type { ReactNode } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { openUrl } from '@/services/links';

interface WebPageRowProps {
  label: ReactNode;
  /** What a screen reader says in place of the label. */
  srLabel: string;
  /** What a screen reader calls the page. */
  destination: string;
  url: string;
  icon?: ReactNode;
}

/** A row that opens a web page outside the app once the customer agrees to leave. */
export const WebPageRow = ({ label, srLabel, destination, url, icon }: WebPageRowProps) => (
  <ActionModal
    accessibilityLabel={srLabel}
    accessibilityHintDestination={destination}
    accessibilityHintUrl={url}
    onAgree={() => openUrl(url)}
  >
    <CaretButton label={label} icon={icon} />
  </ActionModal>
);
