import type { ComponentProps } from 'react';
import { RemoteImage } from '@/common/components/RemoteImage';
import { ImageUrlManager } from '../infoUtils/ImageUrlManager';
import { theme } from '../theme/infoTheme';

/** A picture of the package's servers; without one, or until it has come, a person's outline. */
export const CacheableImage = ({
  uri,
  defaultImage = theme.MY_IMG_USER01,
  ...props
}: ComponentProps<typeof RemoteImage>) => (
  <RemoteImage {...props} uri={uri && ImageUrlManager.dealURI(uri)} defaultImage={defaultImage} />
);
