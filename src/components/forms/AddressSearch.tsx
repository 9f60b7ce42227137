import {
  type PropsWithChildren,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Keyboard } from 'react-native';
import { InformationButton } from '@/components/buttons/InformationButton';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import { SelectModal, type SelectModalHandle } from '@/components/select/SelectModal';
import { useSearchPostcode } from '@/components/select/useSearchPostcode';
import { useIsCramped } from '@/components/text/useIsCramped';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { FormSearchInput } from './FormSearchInput';

export interface AddressSearchHandle {
  /** Shows the fields, for a form that finds something wrong in them. */
  readonly enterManually: () => void;
  /** Drops the answer of a search that still runs: it would replace what is typed meanwhile. */
  readonly giveUpSearch: () => void;
}

interface AddressSearchProps extends PropsWithChildren {
  ref?: Ref<AddressSearchHandle>;
  postcodeLabel: string;
  spokenPostcodeLabel: string;
  addressLabel: string;
  addressPlaceholder?: string;
  /** On the button that shows the fields. */
  manualLabel?: string;
  required?: boolean;
  /** Whether the form already holds an address, which is then shown. */
  hasAddress?: boolean;
  /** Called with an empty address when there are new ones to choose from. */
  onChange: (address: PostcodeAddress) => void;
}

/**
 * Finds an address by its postcode. The fields to enter or change one by hand are given as children, and
 * shown when the customer asks for them.
 */
export const AddressSearch = ({
  ref,
  postcodeLabel,
  spokenPostcodeLabel,
  addressLabel,
  addressPlaceholder,
  manualLabel,
  required,
  hasAddress = false,
  onChange,
  children,
}: AddressSearchProps) => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const { state, searchPostcode, resetToDefault } = useSearchPostcode();
  const { addresses, searching, errorMessage } = state;
  const [mode, setMode] = useState<'search' | 'manual' | 'edit-search'>(
    hasAddress ? 'manual' : 'search',
  );
  const [postcode, setPostcode] = useState('');
  const [chosen, setChosen] = useState<number>();
  const list = useRef<SelectModalHandle>(null);
  const giveUpSearch = () => {
    if (searching) {
      resetToDefault();
    }
  };
  useImperativeHandle(ref, () => ({
    enterManually: () => setMode((before) => (before === 'search' ? 'edit-search' : before)),
    giveUpSearch,
  }));

  const search = async () => {
    Keyboard.dismiss();
    if (await searchPostcode(postcode)) {
      setMode('search');
      setChosen(undefined);
    }
  };
  const changePostcode = (text: string) => {
    giveUpSearch();
    setPostcode(text);
  };

  const isListShown = mode !== 'manual' && addresses.length > 0;
  const offerAddresses = useEffectEvent(() => {
    // Without a choice, an address entered before would be sent unseen.
    onChange({});
    list.current?.open();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search offers its own addresses
  useEffect(() => {
    if (isListShown) offerAddresses();
  }, [isListShown, addresses]);

  return (
    <>
      <SearchBox $isWide={useIsCramped()}>
        <FormSearchInput
          label={postcodeLabel}
          textInputAccessibilityLabel={spokenPostcodeLabel}
          required={required}
          autoComplete="postal-code"
          value={postcode}
          onChangeText={changePostcode}
          loading={searching}
          onPressSearch={search}
          errorMessage={errorMessage && getFailureText(errorMessage)}
        />
      </SearchBox>
      <InformationButton
        title={manualLabel ?? formatMessage('customerDetailsForm.enterAddressManually')}
        onPress={() => {
          giveUpSearch();
          setMode('manual');
        }}
      />
      {isListShown && (
        <SelectModal
          ref={list}
          fieldLabel={addressLabel}
          inputTriggerPlaceholder={
            addressPlaceholder ?? formatMessage('customerDetailsForm.selectAddress')
          }
          options={addresses.map(({ line1, line2, line3, town, postCode }, value) => ({
            label: [line1, line2, line3, town, postCode].filter(Boolean).join(', '),
            value,
          }))}
          value={chosen}
          onSelect={(index) => {
            setChosen(index);
            onChange(addresses[index] ?? {});
          }}
        />
      )}
      {isListShown && mode === 'search' && (
        <InformationButton
          title={formatMessage('customerDetailsForm.editAddress')}
          onPress={() => setMode('edit-search')}
        />
      )}
      {mode !== 'search' && children}
    </>
  );
};

const SearchBox = styled.View<{ $isWide: boolean }>(({ $isWide }) => ({
  width: $isWide ? '100%' : '50%',
  minWidth: 180,
}));
