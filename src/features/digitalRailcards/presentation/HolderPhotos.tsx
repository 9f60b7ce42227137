import { Image } from 'react-native';
import { DRC_TYPE } from '@/config/digitalRailcards';
import { Railcard1617Background } from '@/theme/pictures/pictures';
import { styled } from '@/theme/styled';
import type { CustomerDRC } from '../railcardRecords';
import { getHolderName } from '../railcardTexts';
import { scaled } from './railcardFace';
import { useHolderPhotos } from './useHolderPhotos';

interface PhotoProps {
  uri?: string | null;
  /** Whom it shows. */
  name: string;
}

const HolderPhoto = ({ uri, name }: PhotoProps) =>
  uri ? (
    <Frame accessible role="img" aria-label={name}>
      <Photo source={{ uri }} resizeMode="cover" />
    </Frame>
  ) : (
    <Frame />
  );

export const HolderPhotos = ({
  railcard,
  hasSecondHolder,
}: {
  railcard: CustomerDRC;
  hasSecondHolder: boolean;
}) => {
  const { primary, secondary } = useHolderPhotos(railcard);
  const first = (
    <HolderPhoto
      uri={primary}
      name={getHolderName(railcard.primaryFirstName, railcard.primaryLastName)}
    />
  );
  return railcard.railcardCode === DRC_TYPE.TSU ? (
    <Row>
      <Scene resizeMode="cover" />
      {first}
    </Row>
  ) : (
    <Row>
      {first}
      {hasSecondHolder && (
        <HolderPhoto
          uri={secondary}
          name={getHolderName(railcard.secondaryFirstName, railcard.secondaryLastName)}
        />
      )}
    </Row>
  );
};

const Row = styled.View({ flexDirection: 'row', justifyContent: 'center', gap: scaled(5) });

const Scene = styled(Railcard1617Background)({
  position: 'absolute',
  width: '100%',
  height: '100%',
});

const Frame = styled.View({
  width: scaled(125),
  height: scaled(151),
  borderRadius: scaled(5),
  overflow: 'hidden',
  backgroundColor: 'rgba(255, 255, 255, 0.25)',
});

const Photo = styled(Image)({ width: '100%', height: '100%' });
