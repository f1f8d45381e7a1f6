import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withGradleProperties,
  withInfoPlist,
  withMainActivity,
  withMainApplication,
  withPlugins,
  withPodfile,
} from 'expo/config-plugins';

import { name } from '../app/appName.json';
import { refuseSandboxSettings } from './sandboxSettings';

/** Permissions that Expo's template requests, but the app doesn't use. */
const unusedPermissions = ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.VIBRATE'];

const networkSecurity = (hosts: string[]) => `<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
${hosts.map((host) => `    <domain>${host}</domain>`).join('\n')}
  </domain-config>
</network-security-config>
`;

const excludeAll = ['root', 'file', 'database', 'sharedpref']
  .flatMap((domain) => [domain, `device_${domain}`])
  .concat('external')
  .map((domain) => `<exclude domain="${domain}" />`)
  .join('\n');

/** The session, the credentials and the registered device must not be copied to another phone. */
const dataExtraction = `<data-extraction-rules>
<cloud-backup>${excludeAll}</cloud-backup>
<device-transfer>${excludeAll}</device-transfer>
</data-extraction-rules>
`;

// On an emulator, a debug build loads its code from the computer, whose address is 10.0.2.2 there.
const debug = { network_security_config: networkSecurity(['localhost', '10.0.2.2']) };

const xmlFiles = {
  main: {
    // Only the sandbox needs plain http.
    network_security_config: networkSecurity(['localhost']),
    data_extraction_rules: dataExtraction,
  },
  debug,
  debugOptimized: debug,
};

/** Stores reject the default identifier. Without a maps key, the Android app crashes whenever it opens a map. */
function requireSettings(...settings: string[]) {
  refuseSandboxSettings(process.env);
  const missing = settings.find((setting) => !process.env[setting]);
  if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'PROD' || !missing) return;
  const way = 'put it into .env.local or into the environment, and run "npx expo prebuild --clean"';
  throw new Error(`${missing} is not set: ${way}.`);
}

const withAndroidFiles: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      requireSettings('ANDROID_PACKAGE', 'ANDROID_MAPS_KEY');
      for (const [variant, files] of Object.entries(xmlFiles)) {
        const folder = join(mod.modRequest.platformProjectRoot, 'app/src', variant, 'res/xml');
        mkdirSync(folder, { recursive: true });
        for (const [file, xml] of Object.entries(files)) writeFileSync(join(folder, `${file}.xml`), xml);
      }
      const requests = join(mod.modRequest.platformProjectRoot, 'app/src/main/java/requests');
      mkdirSync(requests, { recursive: true });
      copyFileSync(join(mod.modRequest.projectRoot, 'tools/android/Requests.kt'), join(requests, 'Requests.kt'));
      return mod;
    },
  ]);

const withAndroidSettings: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults).$;
    application['android:networkSecurityConfig'] = '@xml/network_security_config';
    // From Android 12 on, `allowBackup` alone does not prevent the transfer to a member's next phone.
    application['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // Without `navigation`, connecting some Bluetooth keyboards restarts the screen and empties its form.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$;
    const changes = activity['android:configChanges'] ?? '';
    activity['android:configChanges'] = replaceInTemplate(changes, 'keyboard|', 'keyboard|navigation|');
    manifest['uses-permission'] = manifest['uses-permission']?.filter(
      (permission) => !unusedPermissions.includes(permission.$['android:name']),
    );
    // If the camera is required, Google Play hides the app from tablets without a rear camera.
    const camera = { 'android:name': 'android.hardware.camera', 'android:required': 'false' } as const;
    const others = manifest['uses-feature']?.filter((feature) => feature.$['android:name'] !== camera['android:name']);
    manifest['uses-feature'] = [...(others ?? []), { $: camera }];
    return mod;
  });

/** Release builds also run Android's lint, which needs more memory than the template allows. */
const withMemory: ConfigPlugin = (config) =>
  withGradleProperties(config, (mod) => {
    for (const line of mod.modResults) {
      if (line.type !== 'property' || line.key !== 'org.gradle.jvmargs') continue;
      line.value = '-Xmx3072m -XX:MaxMetaspaceSize=1024m';
    }
    return mod;
  });

const withIosSettings: ConfigPlugin = (config) =>
  withInfoPlist(config, (mod) => {
    requireSettings('IOS_BUNDLE_IDENTIFIER');
    mod.modResults.NSAppTransportSecurity = {
      NSAllowsArbitraryLoads: false,
      // On a real iPhone, a development build loads its code from the computer's address on the local network.
      NSAllowsLocalNetworking: process.env.EXPO_PUBLIC_ENVIRONMENT !== 'PROD',
      NSExceptionDomains: { localhost: { NSExceptionAllowsInsecureHTTPLoads: true } },
    };
    return mod;
  });

function replaceInTemplate(source: string, template: string, wanted: string): string {
  if (source.includes(wanted)) return source;
  if (!source.includes(template)) throw new Error(`The native template has no "${template}".`);
  return source.replace(template, wanted);
}

/**
 * Xcode doesn't see the terminal's environment variables, so production builds need EXPO_PUBLIC_ENVIRONMENT in
 * `.xcode.env`. Without the source map, crash reports don't show line numbers. Android writes one by default.
 */
const withXcodeSettings: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const file = join(mod.modRequest.platformProjectRoot, '.xcode.env');
      const node = 'export NODE_BINARY=$(command -v node)\n';
      const map = 'export SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"\n';
      const members = process.env.EXPO_PUBLIC_ENVIRONMENT === 'PROD' ? 'export EXPO_PUBLIC_ENVIRONMENT=PROD\n' : '';
      writeFileSync(file, replaceInTemplate(readFileSync(file, 'utf8'), node, node + map + members));
      return mod;
    },
  ]);

/**
 * Gradle may run without the terminal's environment variables, so an argument for Node.js sets EXPO_PUBLIC_ENVIRONMENT.
 * The `env` command could do the same, but Windows doesn't have it.
 */
const withGradleSettings: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'PROD') return mod;
    const members = `--import=data:text/javascript,process.env.EXPO_PUBLIC_ENVIRONMENT='PROD'`;
    const node = `nodeExecutableAndArgs = ["node", "${members}"]\n`;
    mod.modResults.contents = replaceInTemplate(mod.modResults.contents, '// nodeExecutableAndArgs = ["node"]\n', node);
    return mod;
  });

/** Expo's project templates start a root component named "main", but the app registers it under its own name. */
const withRegisteredName: ConfigPlugin = (config) =>
  withMainActivity(
    withAppDelegate(config, (mod) => {
      const window = '  var window: UIWindow?\n';
      const component = `  let reactNativeFactoryModuleName = "${name}"\n`;
      mod.modResults.contents = replaceInTemplate(mod.modResults.contents, window, window + component);
      return mod;
    }),
    (mod) => {
      const component = 'getMainComponentName(): String = ';
      mod.modResults.contents = replaceInTemplate(
        mod.modResults.contents,
        `${component}"main"`,
        `${component}"${name}"`,
      );
      return mod;
    },
  );

/**
 * On Android 12 and 13, the splash screen's fade-out crashes the app if the member leaves during the start and returns.
 *
 * When the font size or the language changes, Android recreates the activity. Expo reports the end of the old one so
 * late that React Native ignores it, and the camera and the gallery no longer open. So `onDestroy` reports it at once.
 */
const withSafeStartAndEnd: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const created = 'super.onCreate(null)\n';
    const start = 'if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()\n';
    const end = 'override fun onDestroy() {\n    super.onDestroy()\n    reactDelegate?.onHostDestroy()\n  }\n';
    const wanted = `${created}    ${start}  }\n\n  ${end}`;
    mod.modResults.contents = replaceInTemplate(mod.modResults.contents, `${created}  }\n`, wanted);
    return mod;
  });

/** In dark mode, text without its own colour would be white on the app's white background. */
const withLightAndroid: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const created = 'super.onCreate()\n';
    const delegate = 'androidx.appcompat.app.AppCompatDelegate';
    const light = `${created}    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)\n`;
    mod.modResults.contents = replaceInTemplate(mod.modResults.contents, created, light);
    return mod;
  });

const withAndroidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const start = '    loadReactNative(this)\n';
    mod.modResults.contents = replaceInTemplate(
      mod.modResults.contents,
      start,
      `    requests.configureRequests()\n${start}`,
    );
    return mod;
  });

/** Firebase's own plugin adds the import, but finds no place for `FirebaseApp.configure()` in Expo's template. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      if (!mod.ios?.googleServicesFile) return mod;
      const { path, contents } = IOSConfig.Paths.getAppDelegate(mod.modRequest.projectRoot);
      const end = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
      writeFileSync(path, replaceInTemplate(contents, end, `    FirebaseApp.configure()\n${end}`));
      return mod;
    },
  ]);

/** If React Native can't be downloaded, CocoaPods silently builds it from source, and the app crashes on startup. */
const withFetchedReactNative: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const start = 'post_install do |installer|\n';
    const failure = `raise 'React Native could not be fetched. Run "pod install" again.'`;
    const check = `    ${failure} if ReactNativeCoreUtils.build_rncore_from_source()\n`;
    mod.modResults.contents = replaceInTemplate(mod.modResults.contents, start, start + check);
    return mod;
  });

/** Makes the changes to the native projects that `app.config.ts` has no fields for. */
const withNativeSettings: ConfigPlugin = (config) =>
  withPlugins(config, [
    withRegisteredName,
    withSafeStartAndEnd,
    withAndroidFiles,
    withAndroidSettings,
    withMemory,
    withLightAndroid,
    withAndroidRequests,
    withIosSettings,
    withXcodeSettings,
    withGradleSettings,
    withFirebaseStart,
    withFetchedReactNative,
  ]);

export default withNativeSettings;
