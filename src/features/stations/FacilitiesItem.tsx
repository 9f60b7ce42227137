/*
 * Shows one facility of a station as an icon beside a title, with up to two lines of text below.
 */
import { BodyText } from '@/components/text/presets';
import type { Icon } from '@/theme/icons/toStyledIcon';
import { styled } from '@/theme/styled';
import type { Facility } from './information/StationInformation';
import { Title } from './texts';

interface FacilitiesItemProps {
  icon: Icon;
  /**
   * Non-empty text is printed below the title; any other truthy value shows the title without a
   * text of its own.
   */
  facility?: Facility;
  title: string;
  /**
   * Enough to show the row by itself, even without a facility.
   */
  note?: string;
}

/** Nothing when the station has no such facility and nothing is known about it. */
export const FacilitiesItem = ({
  icon: FacilityIcon,
  facility,
  title,
  note,
}: FacilitiesItemProps) =>
  facility || note ? (
    <Row>
      <FacilityIcon width={30} height={30} />
      <Texts>
        <Title>{title}</Title>
        {typeof facility === 'string' && facility !== '' && <BodyText>{facility}</BodyText>}
        {Boolean(note) && <BodyText>{note}</BodyText>}
      </Texts>
    </Row>
  ) : null;

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  gap: theme.margins.md,
  paddingVertical: theme.paddings.xs,
}));

const Texts = styled.View({ flex: 1, justifyContent: 'center' });
