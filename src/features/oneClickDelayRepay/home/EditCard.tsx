import { BodyText, BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

type SpokenCard =
  | 'oneClickDR.home.editCard.sr'
  | 'oneClickDR.home.notificationTitle.sr'
  | 'oneClickDR.home.repaymentTitle.sr'
  | 'oneClickDR.home.address.sr';

interface EditCardProps {
  item: {
    readonly title: string;
    /** One line each. */
    readonly detailsArr: readonly string[];
    readonly editScreen: boolean;
  };
  accessibilityLabelKey?: SpokenCard;
  onEdit: () => void;
}

/** A setting as it is stored. A press anywhere on the card opens it. */
export const EditCard = ({
  item: { title, detailsArr, editScreen },
  accessibilityLabelKey = 'oneClickDR.home.editCard.sr',
  onEdit,
}: EditCardProps) => {
  const formatMessage = useFormatMessage();
  const details = detailsArr.join(' ');
  return (
    <Frame
      role="button"
      aria-label={formatMessage(accessibilityLabelKey, { title, details })}
      disabled={!editScreen}
      onPress={onEdit}
    >
      <BoldText>{title}</BoldText>
      <Row>
        <Details>{detailsArr.join('\n')}</Details>
        {editScreen && <EditText>{formatMessage('drClaim.claimDetails.edit')}</EditText>}
      </Row>
    </Frame>
  );
};

const Frame = styled.Pressable(({ theme }) => ({
  gap: theme.margins.xs,
  padding: theme.paddings.md,
  borderWidth: 2,
  borderColor: theme.semantic.border.primary,
  borderRadius: theme.semantic.radius.m,
  backgroundColor: theme.semantic.background.component,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'flex-end',
  gap: theme.margins.sm,
}));

const Details = styled(BodyText)({ flex: 1 });

const EditText = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 500,
}));
