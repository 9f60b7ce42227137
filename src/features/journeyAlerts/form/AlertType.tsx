import { RadioRow } from '@/components/forms/RadioRow';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface AlertTypeProps {
  /** Whether the alert leaves out problems at the stations. */
  value?: boolean;
  onChange: (disruptionsOnly: boolean) => void;
}

/** What the alert tells of. */
export const AlertType = ({ value, onChange }: AlertTypeProps) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <RadioRow
        label={formatMessage('createAlert.typeScreen.ddmOnly')}
        srLabel={formatMessage('createAlert.typeScreen.ddmOnly.sr')}
        isSelected={value === true}
        onSelect={() => onChange(true)}
      />
      <RadioRow
        label={formatMessage('createAlert.typeScreen.ddmAndFacilities')}
        srLabel={formatMessage('createAlert.typeScreen.ddmAndFacilities.sr')}
        isSelected={value === false}
        onSelect={() => onChange(false)}
      />
    </>
  );
};
