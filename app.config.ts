import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import appName from './app/appName.json';
import version from './version.json';

const { ANDROID_PACKAGE, ANDROID_MAPS_KEY, IOS_BUNDLE_IDENTIFIER, IOS_TEAM, IOS_NON_EXEMPT_ENCRYPTION } = process.env;

const present = (file: string) => (existsSync(`${__dirname}/${file}`) ? `./${file}` : undefined);
const androidFirebase = present('google-services.json');
const iosFirebase = present('GoogleService-Info.plist');

/** The insurer's answer to the store. Without one the store asks at each upload. */
const encryption = new Map([
  ['true', true],
  ['false', false],
]).get(IOS_NON_EXEMPT_ENCRYPTION ?? '');

const config: ExpoConfig = {
  name: appName.displayName,
  slug: 'proyecto-arvelia',
  version: version.android,
  orientation: appName.orientation as 'portrait',
  platforms: ['android', 'ios', 'web'],
  icon: './src/assets/images/app-icon.png',
  experiments: { reactCompiler: true, tsconfigPaths: true },
  android: {
    package: ANDROID_PACKAGE || 'com.example.proyectoarvelia',
    versionCode: version.build,
    adaptiveIcon: { foregroundImage: './src/assets/images/app-icon-foreground.png', backgroundColor: '#0071CE' },
    googleServicesFile: androidFirebase,
    // Up to Android 11; later ones go by the rules of `tools/nativeSettings.ts`.
    allowBackup: false,
    // Packages ask for the advertising identifier, which nothing here uses.
    blockedPermissions: [
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      // Only iPhones need it, for the videos of an outside page.
      'android.permission.RECORD_AUDIO',
    ],
  },
  ios: {
    bundleIdentifier: IOS_BUNDLE_IDENTIFIER || 'com.example.proyectoarvelia',
    version: version.ios,
    buildNumber: String(version.build),
    appleTeamId: IOS_TEAM,
    config: { usesNonExemptEncryption: encryption },
    supportsTablet: true,
    requireFullScreen: true,
    googleServicesFile: iosFirebase,
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      NSFaceIDUsageDescription: 'Usamos Face ID para que ingreses sin escribir tu contraseña.',
      // iPhones offer to save the pictures of an outside page, and end an app without a text for it.
      NSPhotoLibraryAddUsageDescription: 'Guardamos en tus fotos las imágenes que elijas.',
    },
  },
  web: { bundler: 'metro', output: 'single', lang: 'es', favicon: './src/assets/images/favicon.png' },
  plugins: [
    // In the order of these lines, what comes first writes last.
    ...(iosFirebase ? ['@react-native-firebase/app'] : []),
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Usamos tu ubicación para mostrarte los centros de atención cercanos y para registrar tus dispositivos seguros.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Usamos la cámara para tu foto de perfil y para adjuntar documentos a tus solicitudes.',
        photosPermission: 'Usamos tus fotos para tu foto de perfil y para adjuntar documentos a tus solicitudes.',
        // An outside page can have a member record one, and iPhones end an app without a text for it.
        microphonePermission: 'Usamos el micrófono para los videos que grabes como soporte de tus solicitudes.',
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Usamos estos datos para saber cómo se utiliza la aplicación y mejorarla.' },
    ],
    ['expo-splash-screen', { image: './src/assets/images/splash.png', imageWidth: 200, backgroundColor: '#ffffff' }],
    ['react-native-maps', { androidGoogleMapsApiKey: ANDROID_MAPS_KEY }],
    'expo-document-picker',
    ['react-native-file-viewer-turbo', { mimeTypes: ['application/pdf'] }],
    './tools/nativeSettings.ts',
    [
      'expo-build-properties',
      {
        // The analytics library links only into an app of dynamic frameworks.
        ios: { useFrameworks: 'dynamic' },
        android: {
          // What a release would leave out shows only where it is missing, on a phone.
          enableMinifyInReleaseBuilds: false,
          // Google Play refuses this library of Firebase's. Only data stores that several processes share load it.
          packagingOptions: { exclude: ['**/libdatastore_shared_counter.so'] },
        },
      },
    ],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ],
};

export default config;
