import { Pressable } from 'react-native';
import { AztecCode } from '@/components/barcode/AztecCode';
import { ModalPage } from '@/components/modals/ModalPage';
import { blendColors } from '@/components/text/blendColors';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { scaled } from './railcardFace';

interface QRModalProps {
  encodedValue: string;
  isVisible: boolean;
  /** "#rrggbb" */
  backgroundColor: string;
  onClose: () => void;
}

/** The barcode alone, as large as the screen lets it be. */
export const QRModal = ({ encodedValue, isVisible, backgroundColor, onClose }: QRModalProps) => {
  const formatMessage = useFormatMessage();
  const { black, white } = useTheme().colors;
  return (
    <ModalPage
      isVisible={isVisible}
      onClose={onClose}
      label={formatMessage('drc.presentation.barcode.sr')}
      style={{ backgroundColor: blendColors(backgroundColor, black, 0.85) }}
    >
      <Close
        role="button"
        aria-label={formatMessage('drc.ordering.infoModal.close')}
        hitSlop={15}
        onPress={onClose}
      >
        <Cross width={scaled(32)} height={scaled(32)} color={white} />
      </Close>
      <Middle>
        <AztecCode
          text={encodedValue}
          size={scaled(230)}
          color={blendColors(backgroundColor, black, 0.8)}
        />
      </Middle>
    </ModalPage>
  );
};

const Close = styled(Pressable)({ alignSelf: 'flex-start', margin: scaled(16) });

const Middle = styled.View({ flex: 1, alignItems: 'center', justifyContent: 'center' });
