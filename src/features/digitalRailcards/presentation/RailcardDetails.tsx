import { BaseText } from '@/components/text/BaseText';
import { API_FORMAT } from '@/config/dates';
import { DRC_TYPE } from '@/config/digitalRailcards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { styled } from '@/theme/styled';
import type { CustomerDRC } from '../railcardRecords';
import { getHolderName } from '../railcardTexts';
import { getFace, scaled } from './railcardFace';

const DATE_SIZE = 18;

const toShortDate = (time?: string | null) =>
  time ? new ServiceTime(time, API_FORMAT).format('d LLL yy') : '';

interface RailcardDetailsProps {
  railcard: CustomerDRC;
  hasSecondHolder: boolean;
}

/** Who may travel with the railcard, and until when. */
export const RailcardDetails = ({ railcard, hasSecondHolder }: RailcardDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { text: colour } = getFace(railcard);
  const isSaver = railcard.railcardCode === DRC_TYPE.TSU;
  const validUntil = toShortDate(railcard.validUntil);
  return (
    <Columns>
      <Column>
        <Cell
          colour={colour}
          label={formatMessage('drc.presentation.issuedTo')}
          value={getHolderName(railcard.primaryFirstName, railcard.primaryLastName)}
        />
        <Cell
          colour={colour}
          label={formatMessage(
            isSaver ? 'drc.presentation.seasonTicketsValidUntil' : 'drc.presentation.validUntil',
          )}
          value={isSaver ? toShortDate(railcard.seasonTicketValidUntil) : validUntil}
          size={DATE_SIZE}
        />
      </Column>
      <Column>
        {hasSecondHolder && (
          <Cell
            colour={colour}
            label={formatMessage('drc.photo.issuedToSecondCardgolder')}
            value={getHolderName(railcard.secondaryFirstName, railcard.secondaryLastName)}
          />
        )}
        <Cell
          colour={colour}
          label={formatMessage('drc.presentation.issued')}
          value={formatMessage('drc.presentation.issuedWay')}
          size={10}
        />
        {!hasSecondHolder && (
          <Cell
            colour={colour}
            label={formatMessage('drc.presentation.validUntil16_17')}
            value={isSaver ? validUntil : ''}
            size={DATE_SIZE}
          />
        )}
      </Column>
    </Columns>
  );
};

interface CellProps {
  colour: string;
  label: string;
  value: string;
  size?: number;
}

/** Keeps its place when it is empty. */
const Cell = ({ colour, label, value, size = 13 }: CellProps) => (
  <Box>
    {value !== '' && (
      <>
        <Label style={{ color: colour }}>{label}</Label>
        <Value numberOfLines={2} $size={size} style={{ color: colour }}>
          {value}
        </Value>
      </>
    )}
  </Box>
);

const Columns = styled.View({
  flexDirection: 'row',
  flexGrow: 1,
  justifyContent: 'center',
  gap: scaled(5),
});

const Column = styled.View({ justifyContent: 'space-evenly', width: scaled(130) });

const Box = styled.View({ minHeight: scaled(46) });

const Label = styled(BaseText)({
  fontSize: Math.max(scaled(9), 11),
  fontWeight: 700,
  opacity: 0.8,
});

const Value = styled(BaseText)<{ $size: number }>(({ $size }) => ({
  fontSize: Math.max(scaled($size), 12),
  fontWeight: 700,
}));
