import { type ReactElement, type Ref, useContext } from 'react';
import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isAndroid, isIOS } from '@/platform/system';
import { Arrow, Cross } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

type IconName = 'arrow' | 'cross';

type ProgressNavigationHeaderProps = {
  /** From 0 to 1. */
  progress?: number;
  /** Hides the progress bar but keeps its space. */
  hideProgress?: boolean;
  leftItem?: IconName;
  onLeftPress?: () => void;
  /** Asks for confirmation after a press on the left icon. */
  alertOnBackPress?: boolean;
  /** An icon's name, or an element that is rendered as it is. */
  rightItem?: IconName | ReactElement;
  onRightPress?: () => void;
  /** Asks for confirmation after a press on the right icon. */
  alertOnClosePress?: boolean;
  /** What a screen reader says for the step. */
  titleSRLabel?: string;
  /** For `useOnLoadFocus`. */
  focusRef?: Ref<View>;
  backgroundColor?: string;
  noInsets?: boolean;
  multiplyPaddingHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The header of a form with several steps. The screen handles the phone's back button itself. */
export const ProgressNavigationHeader = ({
  progress,
  hideProgress = false,
  leftItem,
  onLeftPress,
  alertOnBackPress = false,
  rightItem,
  onRightPress,
  alertOnClosePress = true,
  titleSRLabel,
  focusRef,
  backgroundColor,
  noInsets = false,
  multiplyPaddingHorizontal = false,
  style,
}: ProgressNavigationHeaderProps) => {
  const formatMessage = useFormatMessage();
  const insets = useContext(SafeAreaInsetsContext);
  const topInset = noInsets ? 0 : (insets?.top ?? 0);

  const labels = {
    arrow: formatMessage('navigation.sr.back'),
    cross: formatMessage('navigation.sr.close'),
  };
  const closeLabel =
    progress === undefined ? labels.cross : formatMessage('navigation.sr.closeForm');

  return (
    <Block
      $background={backgroundColor}
      $topInset={topInset}
      $isWide={multiplyPaddingHorizontal}
      style={style}
    >
      {titleSRLabel && (
        <SpokenTitle
          ref={focusRef}
          accessible
          accessibilityRole="header"
          accessibilityLabel={titleSRLabel}
        />
      )}
      <Row>
        {leftItem && (
          <Control
            name={leftItem}
            label={labels[leftItem]}
            asksFirst={alertOnBackPress}
            onPress={onLeftPress}
          />
        )}
        <Track $isVisible={!hideProgress}>
          {!!progress && <Fill style={{ width: `${progress * 100}%` }} />}
        </Track>
        {typeof rightItem === 'string' ? (
          <Control
            name={rightItem}
            label={alertOnClosePress ? closeLabel : labels[rightItem]}
            role={roleOfClose}
            asksFirst={alertOnClosePress}
            onPress={onRightPress}
          />
        ) : (
          rightItem
        )}
      </Row>
    </Block>
  );
};

// Without a role, browsers would take the control for an unnamed picture.
const roleOfClose = isAndroid() || isIOS() ? 'none' : 'button';

const icons = {
  arrow: <Arrow width={27} height={31} />,
  cross: <Cross width={29} height={29} />,
};

type ControlProps = {
  name: IconName;
  label: string;
  role?: AccessibilityRole;
  asksFirst: boolean;
  onPress?: () => void;
};

const Control = ({ name, label, role, asksFirst, onPress }: ControlProps) =>
  asksFirst ? (
    <ActionModal
      modalType="formClose"
      accessibilityRole={role}
      accessibilityLabel={label}
      onAgree={onPress}
    >
      {icons[name]}
    </ActionModal>
  ) : (
    <TouchableOpacity role="button" aria-label={label} hitSlop={10} onPress={() => onPress?.()}>
      {icons[name]}
    </TouchableOpacity>
  );

const Block = styled.View<{ $background?: string; $topInset: number; $isWide: boolean }>(
  ({ theme, $background, $topInset, $isWide }) => ({
    justifyContent: 'center',
    height: 60 + $topInset,
    paddingTop: $topInset,
    paddingHorizontal: theme.paddings.md * ($isWide ? 2 : 1),
    backgroundColor: $background,
  }),
);

const SpokenTitle = styled.View({ ...StyleSheet.absoluteFill, pointerEvents: 'none' });

const Row = styled.View({ flexDirection: 'row', alignItems: 'center' });

const Track = styled.View<{ $isVisible: boolean }>(({ theme, $isVisible }) => ({
  flex: 1,
  height: 3,
  marginHorizontal: theme.paddings.xl * 2,
  borderRadius: 2,
  backgroundColor: $isVisible ? theme.semantic.background.picker.primary : undefined,
}));

const Fill = styled.View(({ theme }) => ({
  height: 3,
  borderRadius: 2,
  backgroundColor: theme.semantic.background.primary,
}));
