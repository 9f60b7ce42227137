import { BodyText, BoldText } from '@/components/text/presets';
import { useIsCramped } from '@/components/text/useIsCramped';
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
      <Row $isStacked={useIsCramped()}>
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

const Row = styled.View<{ $isStacked: boolean }>(({ theme, $isStacked }) => ({
  flexDirection: $isStacked ? 'column' : 'row',
  alignItems: 'flex-end',
  gap: theme.margins.sm,
}));

// An e-mail address may be longer than the card is wide.
const Details = styled(BodyText)({ flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', minWidth: 0 });

const EditText = styled(BodyText)(({ theme }) => ({
  color: theme.semantic.text.title,
  fontWeight: 500,
}));
