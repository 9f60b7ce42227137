/*
 * Makes its children the trigger for a full page in which a station is searched for and selected.
 * Whether the page is open is state of this component, which a parent can also set through the
 * ref. Props it does not need itself go on to `StationSelector`. A selection is first reported and
 * then ends in the same `close` as the back button.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { ModalPage } from '@/components/modals/ModalPage';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { StationSelector, type StationSelectorProps } from './StationSelector';

export interface SelectStationModalHandle {
  /**
   * Sets the state directly. Unlike closing from within the page, passing false neither calls
   * `onClose` nor returns the focus to the trigger.
   */
  readonly setVisible: (isVisible: boolean) => void;
}

export type SelectStationModalProps = StationSelectorProps & {
  /** Opens the search when pressed. */
  children?: ReactNode;
  /**
   * Also called after a selection, once `onSelectStation` has returned, so it does not mean that
   * the customer gave up.
   */
  onClose?: () => void;
  titleKey?: MessageId;
  goBackSRLabelKey?: MessageId;
  /**
   * Used before `searchButtonSRLabelKey`, unless it is empty.
   */
  searchButtonSRLabel?: string;
  searchButtonSRLabelKey?: MessageId;
  required?: boolean;
  /** Whether the screen reader reads the trigger as one element. */
  accessible?: boolean;
  ref?: Ref<SelectStationModalHandle>;
};

/**
 * Time between the page reporting that it is shown and the search field taking the focus. The
 * field may be gone again by then, hence the optional call.
 */
const FIELD_FOCUS_DELAY_MS = 10;

export const SelectStationModal = ({
  children,
  onSelectStation,
  onClose,
  titleKey = 'stationsAutocomplete.defaultTitle',
  goBackSRLabelKey = 'stationsAutocomplete.sr.defaultClose',
  searchButtonSRLabel,
  searchButtonSRLabelKey = 'homeScreen.widgets.stations.sr.searchButton',
  required = false,
  accessible = true,
  ref,
  ...selector
}: SelectStationModalProps) => {
  const formatMessage = useFormatMessage();
  const [isVisible, setIsVisible] = useState(false);
  const trigger = useAccessibilityFocus();
  const field = useRef<TextInput>(null);
  // The empty dependency list is enough, because React keeps the same state setter for the life of
  // the component.
  useImperativeHandle(ref, () => ({ setVisible: setIsVisible }), []);

  // The single way out for the header, the page itself and a selection. It hands the focus back to
  // the trigger, so that screen reader users go on where they were.
  const close = () => {
    onClose?.();
    setIsVisible(false);
    trigger.setFocus();
  };

  const label = searchButtonSRLabel || formatMessage(searchButtonSRLabelKey);
  const title = formatMessage(titleKey);
  return (
    <>
      <Pressable
        ref={trigger.ref}
        role="link"
        accessible={accessible}
        aria-label={required ? `${label} ${formatMessage('forms.required')}` : label}
        onPress={() => setIsVisible(true)}
      >
        {children}
      </Pressable>
      <Page
        isVisible={isVisible}
        onClose={close}
        onShow={() => setTimeout(() => field.current?.focus(), FIELD_FOCUS_DELAY_MS)}
        label={title}
      >
        <NavigationHeader
          title={title}
          onGoBackPressed={close}
          goBackSRLabel={formatMessage(goBackSRLabelKey)}
        />
        <StationSelector
          {...selector}
          ref={field}
          visible={isVisible}
          onSelectStation={(station) => {
            // Reported before closing, so that the parent has the station by the time `onClose`
            // runs.
            onSelectStation(station);
            close();
          }}
        />
      </Page>
    </>
  );
};

const Page = styled(ModalPage)(({ theme }) => ({
  backgroundColor: theme.semantic.background.component,
}));
