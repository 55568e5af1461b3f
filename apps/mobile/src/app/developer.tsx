import { Redirect } from 'expo-router';
import { lazy } from 'react';

/** The kit's gallery. A phone's shipped build doesn't hold it. */
export default __DEV__ || process.env.EXPO_OS === 'web'
  ? lazy(() => import('../screens/developer/GalleryScreen'))
  : () => <Redirect href="/" />;
