import { type ComponentType, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type AccessibilityRole, Pressable, type PressableProps } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ActionSheet, type ActionSheetProps } from './ActionSheet';
import { BottomSheet } from './BottomSheet';
import { useLinkHint } from './useLinkHint';

/** Milliseconds between closing the sheet and calling `onAgree`. */
const AGREE_DELAY = 50;
const HIDE_DURATION = 50;

type TypeOf<Id> = Id extends `actionModal.${infer Type}.rightButtonText` ? Type : never;
export type ActionModalType = TypeOf<MessageId>;

export type ActionModalHandle = {
  /** Does not call `onClose`. */
  setModalVisible: (isVisible: boolean) => void;
};

type LooksOfSheet = Pick<
  ActionSheetProps,
  | 'textComponent'
  | 'titleIcon'
  | 'hideLeftButton'
  | 'rightButtonIcon'
  | 'equalButtons'
  | 'loading'
  | 'agreeBtnTestId'
>;

export type ActionModalProps = LooksOfSheet & {
  ref?: Ref<ActionModalHandle>;
  /** Opens the sheet when pressed. Without children only `ref` opens it. */
  children?: ReactNode;
  /** Chooses the default texts. */
  modalType?: ActionModalType;
  text?: string;
  leftButton?: string;
  rightButton?: string;
  isSubtext?: boolean;
  position?: 'bottom' | 'top';
  onAgree?: () => void;
  /** Called when the sheet is closed without agreeing. */
  onClose?: () => void;
  onShow?: () => void;
  /** Keeps the sheet open after agreeing until `loading` is false again. */
  shouldWainUntilLoadingEnd?: boolean;
  /** Called when the children are pressed, in place of opening the sheet. */
  setModalVisibleCallback?: (setModalVisible: ActionModalHandle['setModalVisible']) => void;
  PressableComponent?: ComponentType<PressableProps>;
  accessible?: boolean;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** The address for the hint that tells a screen reader where a link leads. */
  accessibilityHintUrl?: string;
  accessibilityHintDestination?: string;
  testId?: string;
  pressableTestId?: string;
};

/**
 * Asks for confirmation when its children are pressed. By default it asks whether to open a web
 * page outside the app:
 *
 *   <ActionModal accessibilityLabel={title} onAgree={() => openUrl(url)}>
 *     <Title>{title}</Title>
 *   </ActionModal>
 */
export const ActionModal = ({
  ref,
  children,
  modalType = 'link',
  text,
  leftButton,
  rightButton,
  isSubtext = false,
  position = 'bottom',
  onAgree,
  onClose,
  onShow,
  loading = false,
  shouldWainUntilLoadingEnd = false,
  setModalVisibleCallback,
  PressableComponent = Pressable,
  accessible,
  accessibilityRole = 'link',
  accessibilityLabel,
  accessibilityHint,
  accessibilityHintUrl,
  accessibilityHintDestination,
  testId = 'ActionModal',
  pressableTestId,
  ...looks
}: ActionModalProps) => {
  const formatMessage = useFormatMessage();
  const linkHint = useLinkHint(accessibilityHintUrl, accessibilityHintDestination);
  const [isVisible, setModalVisible] = useState(false);
  const [agreement, setAgreement] = useState<'given' | 'waiting'>();
  useImperativeHandle(ref, () => ({ setModalVisible }), []);

  if (agreement === 'waiting' && !loading) {
    setAgreement(undefined);
    setModalVisible(false);
  }

  const close = () => {
    if (shouldWainUntilLoadingEnd && loading) return;
    onClose?.();
    setModalVisible(false);
  };

  const agree = () => {
    if (!shouldWainUntilLoadingEnd) setModalVisible(false);
    // Ignores a second press while the first is still being handled.
    if (!onAgree || agreement) return;
    setAgreement('given');
    setTimeout(() => {
      setAgreement(shouldWainUntilLoadingEnd ? 'waiting' : undefined);
      onAgree();
    }, AGREE_DELAY);
  };

  const messageOf = (ending: string) =>
    formatMessage(asMessageId(`actionModal.${modalType}.${ending}`));
  const mainText = text || messageOf('text');

  return (
    <>
      {children != null && (
        <PressableComponent
          accessible={accessible}
          accessibilityRole={accessibilityRole}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={
            accessibilityHint ||
            (accessibilityHintUrl || accessibilityHintDestination ? linkHint : undefined)
          }
          testID={pressableTestId}
          onPress={() =>
            setModalVisibleCallback
              ? setModalVisibleCallback(setModalVisible)
              : setModalVisible(true)
          }
        >
          {children}
        </PressableComponent>
      )}
      <BottomSheet
        isVisible={isVisible}
        onClose={close}
        onShow={onShow}
        position={position}
        hideDuration={HIDE_DURATION}
        marginBottom={27}
        label={looks.textComponent ? text : mainText}
        testID={testId}
      >
        <ActionSheet
          {...looks}
          text={mainText}
          subtext={isSubtext ? messageOf('subtext') : undefined}
          leftButton={leftButton || messageOf('leftButtonText')}
          rightButton={rightButton || messageOf('rightButtonText')}
          loading={loading}
          isTextCentred={modalType === 'requestWifiError'}
          isTextTight={modalType === 'firstLoginOCDRModal'}
          onClose={close}
          onAgree={agree}
        />
      </BottomSheet>
    </>
  );
};
