import { Image, type ImageProps } from 'expo-image';
import { Dimensions } from 'react-native';

import { pictures } from '@/catalogue/pictures';
import { useAppTranslation } from '@/localisation';
import { LocationCheckMap } from '@/maps/service-area';
import { useAuth } from '@/services/auth';
import { Column, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { WarningTextIcon } from '../kit/shieldTexts';
import type { StepBodyProps } from '../stepFactory.types';
import { Checklist } from './Checklist';
import { ReturnedItems } from './ReturnedItems';
import { StepConfirmButton } from './StepConfirmButton';
import { StepVoucherInput } from './StepVoucherInput';

/** What an open card shows below its header. */
export function StepBody(props: StepBodyProps) {
  const { step, rental, onMapClick } = props;
  const { latitude, longitude } = useAuth().user.metadata;

  switch (step.componentType) {
    case 'checkbox':
      return <Checklist {...props} />;
    case 'voucher':
      return props.voucher ? <StepVoucherInput {...props} voucher={props.voucher} /> : null;
    case 'info':
      return (
        <Column gap={12}>
          <Text fontSize={13} fontWeight={500}>
            {step.props?.infoText}
          </Text>
          <StepPicture
            source={step.props?.imageInfo}
            placeholder={pictures.anyHardware}
            style={landscapePicture}
          />
        </Column>
      );
    case 'location':
      return (
        <LocationCheckMap
          systemId={rental.system?.id ?? ''}
          userLatitude={latitude}
          userLongitude={longitude}
          onExpandPress={() => onMapClick?.()}
        />
      );
    case 'custom':
      return <CustomBody {...props} />;
    case 'photo':
    case 'toggle':
      return null;
  }
}

function CustomBody(props: StepBodyProps) {
  const { step, state, rental, onConfirm } = props;
  const { items, imageInfo, accessibilityButton } = step.props ?? {};
  const { t } = useAppTranslation();

  if (items) return <ReturnedItems {...props} />;
  if (state.completed) return null;
  if (step.checksHull) {
    return (
      <Column gap={12}>
        <WarningTextIcon textWarning={t('endRental.steps.damageReport.warningText')} />
        <StepPicture source={imageInfo} style={{ height: 420 }} />
      </Column>
    );
  }
  return (
    <>
      {imageInfo && <StepPicture source={imageInfo} style={landscapePicture} />}
      {!accessibilityButton && (
        <StepConfirmButton label={step.title} rental={rental} onPress={onConfirm} />
      )}
    </>
  );
}

// The maximum height keeps the step's button in view on small phones.
const landscapePicture = { aspectRatio: 4 / 3, maxHeight: Dimensions.get('window').height * 0.3 };

function StepPicture({ style, ...picture }: Pick<ImageProps, 'source' | 'placeholder' | 'style'>) {
  return (
    <Image
      {...picture}
      placeholderContentFit="cover"
      contentFit="cover"
      cachePolicy="memory-disk"
      transition={500}
      style={[{ width: '100%', borderRadius: 12, borderWidth: 1, borderColor: brand.line }, style]}
    />
  );
}
