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

/** The template of the native project asks for these. */
const unusedPermissions = ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.VIBRATE'];

const networkSecurity = (hosts: string[]) => `<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
${hosts.map((host) => `    <domain>${host}</domain>`).join('\n')}
  </domain-config>
</network-security-config>
`;

const nothing = ['root', 'file', 'database', 'sharedpref']
  .flatMap((domain) => [domain, `device_${domain}`])
  .concat('external')
  .map((domain) => `<exclude domain="${domain}" />`)
  .join('\n');

/** The session, the credentials and the registered device belong to this one phone. */
const dataExtraction = `<data-extraction-rules>
<cloud-backup>${nothing}</cloud-backup>
<device-transfer>${nothing}</device-transfer>
</data-extraction-rules>
`;

// From an emulator, a debug build has its code from the host's address.
const debug = { network_security_config: networkSecurity(['localhost', '10.0.2.2']) };

/** By the variant of the app. */
const xmlFiles = {
  main: {
    // Plain http reaches only the sandbox.
    network_security_config: networkSecurity(['localhost']),
    data_extraction_rules: dataExtraction,
  },
  debug,
  debugOptimized: debug,
};

/**
 * `expo prebuild` writes these settings into the native project. Stores refuse the default identifier, and without a key
 * for maps, Android ends the app at each map.
 */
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
    // Since Android 12, `allowBackup` alone does not keep them from a member's next phone.
    application['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    // Otherwise, connecting some Bluetooth keyboards restarts the screen and empties its form.
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$;
    const changes = activity['android:configChanges'] ?? '';
    activity['android:configChanges'] = rewritten(changes, 'keyboard|', 'keyboard|navigation|');
    manifest['uses-permission'] = manifest['uses-permission']?.filter(
      (permission) => !unusedPermissions.includes(permission.$['android:name']),
    );
    // Or the store hides the app from every tablet without a camera at its back.
    const camera = { 'android:name': 'android.hardware.camera', 'android:required': 'false' } as const;
    const others = manifest['uses-feature']?.filter((feature) => feature.$['android:name'] !== camera['android:name']);
    manifest['uses-feature'] = [...(others ?? []), { $: camera }];
    return mod;
  });

/** The check of a release takes more memory than the template gives. */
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
      // On a real iPhone, a development build has its code from the computer's address.
      NSAllowsLocalNetworking: process.env.EXPO_PUBLIC_ENVIRONMENT !== 'PROD',
      NSExceptionDomains: { localhost: { NSExceptionAllowsInsecureHTTPLoads: true } },
    };
    return mod;
  });

/** Writes one text of the native template anew. A project that already has the new one stays as it is. */
function rewritten(source: string, template: string, wanted: string): string {
  if (source.includes(wanted)) return source;
  if (!source.includes(template)) throw new Error(`The native template has no "${template}".`);
  return source.replace(template, wanted);
}

/**
 * Xcode knows nothing of the terminal's environment. It hears from here that the app is one for members, and stops where
 * that lacks a setting. And without the map, the store's crash reports name no line. Android writes one by itself.
 */
const withXcodeSettings: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const file = join(mod.modRequest.platformProjectRoot, '.xcode.env');
      const node = 'export NODE_BINARY=$(command -v node)\n';
      const map = 'export SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"\n';
      const members = process.env.EXPO_PUBLIC_ENVIRONMENT === 'PROD' ? 'export EXPO_PUBLIC_ENVIRONMENT=PROD\n' : '';
      writeFileSync(file, rewritten(readFileSync(file, 'utf8'), node, node + map + members));
      return mod;
    },
  ]);

/** Gradle, too, may run without that environment. It hands Node.js arguments only, and Windows has no `env` command. */
const withGradleSettings: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'PROD') return mod;
    const members = `--import=data:text/javascript,process.env.EXPO_PUBLIC_ENVIRONMENT='PROD'`;
    const node = `nodeExecutableAndArgs = ["node", "${members}"]\n`;
    mod.modResults.contents = rewritten(mod.modResults.contents, '// nodeExecutableAndArgs = ["node"]\n', node);
    return mod;
  });

/** Both templates start the component "main". */
const withRegisteredName: ConfigPlugin = (config) =>
  withMainActivity(
    withAppDelegate(config, (mod) => {
      const window = '  var window: UIWindow?\n';
      const component = `  let reactNativeFactoryModuleName = "${name}"\n`;
      mod.modResults.contents = rewritten(mod.modResults.contents, window, window + component);
      return mod;
    }),
    (mod) => {
      const component = 'getMainComponentName(): String = ';
      mod.modResults.contents = rewritten(mod.modResults.contents, `${component}"main"`, `${component}"${name}"`);
      return mod;
    },
  );

/**
 * Android 12 and 13 end an app whose splash screen fades out, if the member leaves while it starts and comes back.
 *
 * Android makes the screen of the app anew for another size of the letters or another language. Expo tells React Native of
 * the old one's end only after the new one has begun, when it is no longer heeded: camera and gallery would open no more.
 */
const withSafeStartAndEnd: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const created = 'super.onCreate(null)\n';
    const start = 'if (Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()\n';
    const end = 'override fun onDestroy() {\n    super.onDestroy()\n    reactDelegate?.onHostDestroy()\n  }\n';
    const wanted = `${created}    ${start}  }\n\n  ${end}`;
    mod.modResults.contents = rewritten(mod.modResults.contents, `${created}  }\n`, wanted);
    return mod;
  });

/** On a phone in dark mode, Android would write white on the app's white what has no colour of its own. */
const withLightAndroid: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const created = 'super.onCreate()\n';
    const delegate = 'androidx.appcompat.app.AppCompatDelegate';
    const light = `${created}    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)\n`;
    mod.modResults.contents = rewritten(mod.modResults.contents, created, light);
    return mod;
  });

const withAndroidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const start = '    loadReactNative(this)\n';
    mod.modResults.contents = rewritten(mod.modResults.contents, start, `    requests.configureRequests()\n${start}`);
    return mod;
  });

/** The plugin of the analytics does not find the place in the template any more. It runs after this, and adds the import. */
const withFirebaseStart: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      if (!mod.ios?.googleServicesFile) return mod;
      const { path, contents } = IOSConfig.Paths.getAppDelegate(mod.modRequest.projectRoot);
      const end = '    return super.application(application, didFinishLaunchingWithOptions: launchOptions)\n';
      writeFileSync(path, rewritten(contents, end, `    FirebaseApp.configure()\n${end}`));
      return mod;
    },
  ]);

/**
 * Where React Native can't be fetched for a moment, its source would take its place without a word, and the app would end
 * at its start.
 */
const withFetchedReactNative: ConfigPlugin = (config) =>
  withPodfile(config, (mod) => {
    const start = 'post_install do |installer|\n';
    const failure = `raise 'React Native could not be fetched. Run "pod install" again.'`;
    const check = `    ${failure} if ReactNativeCoreUtils.build_rncore_from_source()\n`;
    mod.modResults.contents = rewritten(mod.modResults.contents, start, start + check);
    return mod;
  });

/** What the native projects need beyond the fields of the app's configuration. */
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
