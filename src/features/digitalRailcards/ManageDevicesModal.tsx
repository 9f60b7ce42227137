import { useState } from 'react';
import { InformationButton } from '@/components/buttons/InformationButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { CustomerDRC } from './railcardRecords';

const HIDE_DURATION = 50;
const slots = [1, 2] as const;

export type AssignRailcard = (
  slot: 1 | 2,
  railcard: CustomerDRC,
  /** Otherwise the railcard opens. */
  stayOnScreen: boolean,
) => Promise<void>;

interface ManageDevicesModalProps {
  railcard: CustomerDRC;
  isVisible: boolean;
  onClose: () => void;
  assignRailcardToDevice: AssignRailcard;
}

/** Asks which of the two devices that hold a railcard has to give it up for this one. */
export const ManageDevicesModal = ({
  railcard,
  isVisible,
  onClose,
  assignRailcardToDevice,
}: ManageDevicesModalProps) => {
  const formatMessage = useFormatMessage();
  const [replacing, setReplacing] = useState<1 | 2>();
  const title = formatMessage('drc.manageDevicesModal.title', { drcName: railcard.railcardName });

  const replace = async (slot: 1 | 2) => {
    setReplacing(slot);
    await assignRailcardToDevice(slot, railcard, true);
    setReplacing(undefined);
    onClose();
  };

  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      position="top"
      hideDuration={HIDE_DURATION}
      label={title}
    >
      <Card>
        <BodyText>{title}</BodyText>
        {slots.map((slot) => (
          <Device key={slot}>
            <Name>
              {formatMessage(`drc.manageDevicesModal.device${slot}`)}
              {railcard[`device${slot}`]?.name}
            </Name>
            {replacing === slot ? (
              <LoadingIndicator showMargin={false} />
            ) : (
              <InformationButton
                title={formatMessage('drc.manageDevicesModal.replace')}
                disabled={replacing !== undefined}
                onPress={() => replace(slot)}
                testId={`REPLACE_DEVICE_${slot}_BTN`}
              />
            )}
          </Device>
        ))}
        <PrimaryButton onPress={onClose} testId="CLOSE_DRC_MANAGE_DEVICES_MODAL_BTN">
          {formatMessage('drc.manageDevicesModal.close')}
        </PrimaryButton>
      </Card>
    </BottomSheet>
  );
};

const Card = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  padding: theme.paddings.md,
  borderRadius: theme.radius.sm,
  backgroundColor: theme.semantic.background.component,
}));

const Device = styled.View(({ theme }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Name = styled(BodyText)({ flexShrink: 1 });
