import { existsSync } from 'node:fs';

import type { ExpoConfig } from 'expo/config';

import appName from './app/appName.json';
import version from './version.json';

const { ANDROID_PACKAGE, ANDROID_MAPS_KEY, IOS_BUNDLE_IDENTIFIER, IOS_TEAM, IOS_NON_EXEMPT_ENCRYPTION } = process.env;

const ifExists = (file: string) => (existsSync(`${__dirname}/${file}`) ? `./${file}` : undefined);
const androidFirebase = ifExists('google-services.json');
const iosFirebase = ifExists('GoogleService-Info.plist');

/** Without this, App Store Connect asks about encryption on every upload. */
const usesNonExemptEncryption = new Map([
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
    // For Android 11 and earlier. Later versions follow the backup rules in `tools/nativeSettings.ts`.
    allowBackup: false,
    // Some packages request access to the advertising ID, which the app doesn't use.
    blockedPermissions: [
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      // Only iOS needs the microphone, to record videos on external web pages.
      'android.permission.RECORD_AUDIO',
    ],
  },
  ios: {
    bundleIdentifier: IOS_BUNDLE_IDENTIFIER || 'com.example.proyectoarvelia',
    version: version.ios,
    buildNumber: String(version.build),
    appleTeamId: IOS_TEAM,
    config: { usesNonExemptEncryption },
    supportsTablet: true,
    requireFullScreen: true,
    googleServicesFile: iosFirebase,
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      NSFaceIDUsageDescription: 'Usamos Face ID para que ingreses sin escribir tu contraseña.',
      // iOS offers to save images from external web pages, and terminates the app if this description is missing.
      NSPhotoLibraryAddUsageDescription: 'Guardamos en tus fotos las imágenes que elijas.',
    },
  },
  web: { bundler: 'metro', output: 'single', lang: 'es', favicon: './src/assets/images/favicon.png' },
  plugins: [
    // The first plugin runs last. This one has to find the `FirebaseApp.configure()` that `nativeSettings.ts` adds.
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
        // External web pages can let members record a video, and iOS terminates the app if this description is missing.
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
        // The analytics library requires dynamic frameworks.
        ios: { useFrameworks: 'dynamic' },
        android: {
          // Minifying can remove code that the app needs, and this would only show on a phone.
          enableMinifyInReleaseBuilds: false,
          // Google Play rejects this Firebase library. Only data stores shared by several processes need it.
          packagingOptions: { exclude: ['**/libdatastore_shared_counter.so'] },
        },
      },
    ],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
  ],
};

export default config;
