import { type NavigationProp, useIsFocused, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormPage } from '@/components/forms/FormPage';
import { SelectModal } from '@/components/select/SelectModal';
import { BaseText } from '@/components/text/BaseText';
import { MenuRoutes } from '@/config/routes';
import { SMARTCARD_REPLACEMENT_FAQ, SMARTCARD_REPLACEMENT_REASON } from '@/config/smartcards';
import { AddressItem } from '@/features/account/addresses/AddressItem';
import { useAddresses } from '@/features/account/addresses/useAddresses';
import type { MenuParameters } from '@/features/menu/menuParameters';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import type { ReplacementReason } from '../requests';
import { FAQItem } from './FAQItem';
import { Note } from './Note';
import { ReplacementPhoto } from './ReplacementPhoto';

const SMARTCARD_ADDRESS = 'Smartcard';

export interface ReplacementDraft {
  readonly reason: ReplacementReason;
  readonly photo?: PickedFile;
}

interface ReplacementFormProps {
  /** Whether the card is a child's, which shows a photo. */
  isChildCard: boolean;
  draft: ReplacementDraft;
  onChange: (change: Partial<ReplacementDraft>) => void;
  onSubmit: () => void;
}

export const ReplacementForm = ({
  isChildCard,
  draft: { reason, photo },
  onChange,
  onSubmit,
}: ReplacementFormProps) => {
  const formatMessage = useFormatMessage();
  return (
    <FormPage>
      <Note content={formatMessage('menuScreen.newVexoCard.note1')} />
      <SmartcardAddress />
      <SelectModal
        required
        fieldLabel={formatMessage('menuScreen.newVexoCard.replacementReason.title')}
        options={SMARTCARD_REPLACEMENT_REASON.map((value) => ({
          value,
          label: formatMessage(`menuScreen.newVexoCard.replacementReason.${value}`),
        }))}
        value={reason}
        onSelect={(chosen) => onChange({ reason: chosen })}
      />
      {isChildCard && (
        <ReplacementPhoto photo={photo} onChange={(picked) => onChange({ photo: picked })} />
      )}
      <Note content={formatMessage('menuScreen.newVexoCard.note2')} />
      <PrimaryButton disabled={isChildCard && !photo} onPress={onSubmit}>
        {formatMessage('menuScreen.newVexoCard.submit')}
      </PrimaryButton>
      <View>
        <Title role="heading">{formatMessage('menuScreen.newVexoCard.FAQ.title')}</Title>
        {SMARTCARD_REPLACEMENT_FAQ.map((question) => (
          <FAQItem
            key={question}
            title={formatMessage(`menuScreen.newVexoCard.FAQ.${question}.title`)}
            content={formatMessage(`menuScreen.newVexoCard.FAQ.${question}.content`)}
          />
        ))}
      </View>
    </FormPage>
  );
};

/** Where the new card is sent. */
const SmartcardAddress = () => {
  const navigation = useNavigation<NavigationProp<MenuParameters>>();
  const { customerId } = useSession();
  const { addresses = [] } = useAddresses(customerId, useIsFocused());
  const address = addresses.filter(({ name }) => name === SMARTCARD_ADDRESS).at(-1);
  return address ? (
    <AddressItem
      address={address}
      onEdit={() =>
        navigation.navigate(MenuRoutes.EDIT_CUSTOMER_ADDRESS, { currentAddress: address })
      }
      onDelete={() => {}}
    />
  ) : null;
};

const Title = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md4,
  fontWeight: 700,
}));
