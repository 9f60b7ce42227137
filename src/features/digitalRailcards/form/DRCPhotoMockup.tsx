import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { BaseText } from '@/components/text/BaseText';
import { getHeightWithScaleFactor, getWidthWithScaleFactor } from '@/components/text/screenScale';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import type { PickedFile } from '@/platform/imagePicker';
import { styled } from '@/theme/styled';
import type { OrderDRCDetails } from '../railcardOrder';
import { getHolderName, getRailcardValidUntilText } from '../railcardTexts';
import { PhotoSpace } from './PhotoSpace';

export interface HolderPhotos {
  readonly primary?: PickedFile;
  readonly secondary?: PickedFile;
}

type DRCPhotoMockupProps = Pick<
  OrderDRCDetails,
  | 'selectedRailcard'
  | 'cardholderInfo'
  | 'selectedYearsLength'
  | 'primaryPhotoUri'
  | 'secondaryPhotoUri'
  | 'isRenewing'
  | 'oldValidUntil'
> & {
  photos: HolderPhotos;
  onChange: (photos: HolderPhotos) => void;
};

const scale = (width: number, height: number) => ({
  width: getWidthWithScaleFactor(width),
  height: getHeightWithScaleFactor(height),
});

/** The railcard as it will look, with a place for each holder's photo. */
export const DRCPhotoMockup = ({
  selectedRailcard,
  cardholderInfo,
  selectedYearsLength,
  primaryPhotoUri,
  secondaryPhotoUri,
  isRenewing,
  oldValidUntil,
  photos,
  onChange,
}: DRCPhotoMockupProps) => {
  const formatMessage = useFormatMessage();
  // The railcard counts from the day on which it is paid for.
  useRedrawAfterAMinute();
  const todayDate = ServiceTime.now();
  const { titleBgColor, titleFontColor, railcardName } = selectedRailcard;
  const { primaryFirstName, primaryLastName, secondaryFirstName, secondaryLastName } =
    cardholderInfo;
  const hasSecondHolder = secondaryFirstName !== '';
  const space = {
    size: hasSecondHolder ? scale(130, 160) : scale(182, 225),
    colour: titleBgColor,
  };

  return (
    <Card
      style={{
        backgroundColor: titleBgColor,
        minHeight: getHeightWithScaleFactor(hasSecondHolder ? 400 : 440),
      }}
    >
      <Name role="heading" $color={titleFontColor}>
        {railcardName}
      </Name>
      <Photos>
        <PhotoSpace
          {...space}
          photo={photos.primary}
          onChange={(primary) => onChange({ ...photos, primary })}
          oldPhoto={isRenewing ? primaryPhotoUri : undefined}
          action={isRenewing ? 'drc.photo.toReplacePhoto' : 'drc.photo.toAddPhoto'}
        />
        {hasSecondHolder && (
          <PhotoSpace
            {...space}
            photo={photos.secondary}
            onChange={(secondary) => onChange({ ...photos, secondary })}
            oldPhoto={isRenewing ? secondaryPhotoUri : undefined}
            action={isRenewing ? 'drc.photo.toReplaceSecondPhoto' : 'drc.photo.toAddSecondPhoto'}
          />
        )}
      </Photos>
      <Row>
        <Labelled
          label={formatMessage('drc.photo.issuedTo')}
          value={getHolderName(primaryFirstName, primaryLastName)}
          color={titleFontColor}
        />
        {hasSecondHolder ? (
          <Labelled
            label={formatMessage('drc.photo.issuedToSecondCardgolder')}
            value={getHolderName(secondaryFirstName, secondaryLastName)}
            color={titleFontColor}
          />
        ) : (
          <Cell />
        )}
      </Row>
      <Row>
        <Labelled
          label={formatMessage('drc.photo.validFrom')}
          value={todayDate.format('dd MMM yyyy')}
          color={titleFontColor}
        />
        <Labelled
          label={formatMessage('drc.photo.validUntil')}
          value={getRailcardValidUntilText({ oldValidUntil, selectedYearsLength, todayDate })}
          color={titleFontColor}
        />
      </Row>
    </Card>
  );
};

interface LabelledProps {
  label: string;
  value: string;
  color: string;
}

const Labelled = ({ label, value, color }: LabelledProps) => (
  <Cell accessible role="group" aria-label={`${label} ${value}`}>
    <Label $color={color}>{label}</Label>
    <Value $color={color}>{value}</Value>
  </Cell>
);

const Card = styled.View(({ theme }) => ({
  alignSelf: 'center',
  justifyContent: 'space-between',
  gap: theme.margins.md,
  width: getWidthWithScaleFactor(314),
  padding: theme.paddings.md,
  borderRadius: theme.radius.xl,
}));

const Name = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md2,
  fontWeight: 700,
  textAlign: 'center',
}));

const Photos = styled.View({ flexDirection: 'row', justifyContent: 'space-evenly' });

const Row = styled.View(({ theme }) => ({ flexDirection: 'row', gap: theme.margins.sm }));

const Cell = styled.View({ flex: 1 });

const Label = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.sm4,
}));

const Value = styled(BaseText)<{ $color: string }>(({ theme, $color }) => ({
  color: $color,
  fontSize: theme.fontSizes.md,
  fontWeight: 700,
}));
