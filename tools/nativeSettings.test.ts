/*
 * Generates both native projects once, with production settings, and checks the resulting files
 * mostly as text. `beforeAll` fills a temporary folder with links to the real project and runs
 * Expo's prebuild there, so the working copy keeps its own native folders. The tests change
 * nothing in it and don't depend on each other's order. `afterAll` deletes the folder.
 */
import { execFileSync } from 'node:child_process';
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { parseEnv } from '@expo/env';

import { name } from '../app/appName.json';
import version from '../version.json';

/**
 * Created while the file loads, before `beforeAll` fills it. `read` takes paths relative to it.
 */
const project = mkdtempSync(join(tmpdir(), 'native-'));
const read = (path: string) => readFileSync(join(project, path), 'utf8');

const firebase = {
  'google-services.json': JSON.stringify({ client: [] }),
  'GoogleService-Info.plist': '<plist version="1.0"><dict/></plist>',
};

beforeAll(() => {
  for (const entry of readdirSync('.')) {
    // Whatever prebuild or this setup writes must not be a link, or the write would reach the real
    // project. So the native folders are left out, and `package.json` and the Firebase files get
    // real files below.
    if (!['android', 'ios', 'package.json', ...Object.keys(firebase)].includes(entry)) {
      symlinkSync(resolve(entry), join(project, entry));
    }
  }
  copyFileSync('package.json', join(project, 'package.json'));
  for (const [file, text] of Object.entries(firebase)) writeFileSync(join(project, file), text);

  // Simulate a production build, where no setting has the sandbox's value.
  const own = Object.keys(parseEnv(read('.env'))).map((setting) => [setting, 'own']);
  // Later entries win: each name in `.env` first gets the value "own", then the settings that need
  // a particular form replace it.
  const settings = {
    ...Object.fromEntries(own),
    EXPO_PUBLIC_ENVIRONMENT: 'PROD',
    ANDROID_PACKAGE: 'com.example.members',
    IOS_BUNDLE_IDENTIFIER: 'com.example.members',
    IOS_TEAM: 'ABCDE12345',
    IOS_NON_EXEMPT_ENCRYPTION: 'false',
  };
  // The settings come last, so they override variables of the same name in the terminal.
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', ...settings };
  const expo = require.resolve('expo/bin/cli');
  execFileSync(process.execPath, [expo, 'prebuild', '--no-install'], { cwd: project, env, stdio: 'pipe' });
});
afterAll(() => rmSync(project, { recursive: true }));

test('both native projects start the component that the app registers', () => {
  expect(read('android/app/src/main/java/com/example/members/MainActivity.kt')).toContain(`= "${name}"`);
  const delegate = read(`ios/${name}/AppDelegate.swift`);
  expect(delegate).toContain(`reactNativeFactoryModuleName = "${name}"`);
  // `[^]*` also matches line breaks, so this checks the order too: the import has to come before
  // the call.
  expect(delegate).toMatch(/import FirebaseCore\n[^]*FirebaseApp\.configure\(\)/);
});

test('the native projects have the version, the signing team and the answer about encryption', () => {
  const gradle = read('android/app/build.gradle');
  expect(gradle).toContain(`versionCode ${version.build}\n`);
  expect(gradle).toContain(`versionName "${version.android}"`);
  // Without the white space between tags, a key and its value can be compared as one piece of
  // text.
  const plist = read(`ios/${name}/Info.plist`).replace(/>\s+</g, '><');
  expect(plist).toContain(`<key>CFBundleShortVersionString</key><string>${version.ios}</string>`);
  expect(plist).toContain(`<key>CFBundleVersion</key><string>${version.build}</string>`);
  expect(plist).toContain('<key>ITSAppUsesNonExemptEncryption</key><false/>');
  expect(read(`ios/${name}.xcodeproj/project.pbxproj`)).toContain('DEVELOPMENT_TEAM = ABCDE12345;');
});

test('an iOS release writes a source map and is built for production', () => {
  // With the flag `m`, `^` and `$` match at line ends, so the two exports have to be complete
  // lines, one directly after the other.
  expect(read('ios/.xcode.env')).toMatch(/^export SOURCEMAP_FILE=.*\nexport EXPO_PUBLIC_ENVIRONMENT=PROD$/m);
});

test('Gradle builds for production without the environment variables of the terminal', () => {
  // The Groovy list is also valid JSON. Its first entry, the program's name, is skipped, and the
  // remaining arguments are tried with the Node.js that runs this test. If the line is missing,
  // `JSON.parse` gets an empty text and throws, which fails the test as well.
  const [, list = ''] = /^ *nodeExecutableAndArgs = (.*)$/m.exec(read('android/app/build.gradle')) ?? [];
  const [, ...args] = JSON.parse(list) as string[];
  const print = [...args, '--print', 'process.env.EXPO_PUBLIC_ENVIRONMENT'];
  expect(execFileSync(process.execPath, print, { encoding: 'utf8' })).toBe('PROD\n');
});

test('Android configures its HTTP client before React Native is loaded', () => {
  expect(read('android/app/src/main/java/requests/Requests.kt')).toMatch(/^package requests\n[^]*\nfun configureRequests\(\)/);
  const application = read('android/app/src/main/java/com/example/members/MainApplication.kt');
  // The order matters: the call has to stand somewhere before `loadReactNative`.
  expect(application).toMatch(/ requests\.configureRequests\(\)\n[^]*loadReactNative\(this\)/);
});

test('the Android app leaves out the library that Google Play rejects', () => {
  expect(read('android/gradle.properties')).toMatch(
    /^android\.packagingOptions\.excludes=.*\/libdatastore_shared_counter\.so$/m,
  );
});

test('iOS builds packages from source if their precompiled version lacks a privacy manifest', () => {
  const command = [require.resolve('expo/bin/autolinking'), 'resolve', '--json'];
  const answer = execFileSync(process.execPath, command, { cwd: project, encoding: 'utf8' });
  const { modules, configuration } = JSON.parse(answer) as {
    modules: { packageName: string }[];
    configuration?: { buildFromSource: string[] };
  };
  // A package with `prebuilds` is expected in the list if it has a privacy manifest in `ios` or a
  // folder `prebuilds/spm-deps`. One without `prebuilds` is never expected there.
  const incomplete = modules.filter(({ packageName }) => {
    const has = (part: string) => existsSync(`node_modules/${packageName}/${part}`);
    return has('prebuilds') && (has('ios/PrivacyInfo.xcprivacy') || has('prebuilds/spm-deps'));
  });
  // `toEqual` compares the order as well, so the packages have to be listed in the order in which
  // they were resolved.
  expect(configuration?.buildFromSource).toEqual(incomplete.map(({ packageName }) => packageName));
});

test('the app keeps its light colours in dark mode', () => {
  const application = read('android/app/src/main/java/com/example/members/MainApplication.kt');
  // Here `.` stops at a line break, so the night mode has to be set on the line right after
  // `super.onCreate()`.
  expect(application).toMatch(/super\.onCreate\(\)\n.*\.setDefaultNightMode\(.*\.MODE_NIGHT_NO\)/);
  expect(read(`ios/${name}/Info.plist`)).toMatch(/UIUserInterfaceStyle<\/key>\s*<string>Light/);
});

test('plain http is only allowed to localhost', () => {
  expect(read('android/app/src/main/AndroidManifest.xml')).toContain('@xml/network_security_config');
  // The lookarounds leave only the host names. Since the whole list is compared, any additional
  // host fails the test.
  const hosts = read('android/app/src/main/res/xml/network_security_config.xml').match(/(?<=<domain>).*(?=<)/g);
  expect(hosts).toEqual(['localhost']);
  // Passes if a key is missing or false, and fails only if it is followed by `true`.
  expect(read(`ios/${name}/Info.plist`)).not.toMatch(/NSAllows(LocalNetworking|ArbitraryLoads)<\/key>\s*<true/);
});

test('Android does not copy app data to another phone, and the advertising ID is not used', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  expect(manifest).toMatch(/allowBackup="false"[^>]* android:dataExtractionRules="@xml\/data_extraction_rules"/);
  // Takes the text after the opening tag, so exclusions in the cloud backup's section before it
  // don't count.
  const transfer = read('android/app/src/main/res/xml/data_extraction_rules.xml').split('<device-transfer>')[1];
  for (const domain of ['file', 'database', 'sharedpref']) expect(transfer).toContain(`<exclude domain="${domain}"`);
  // Exactly two entries are expected, each marked for removal. Without any entry, `match` returns
  // null, which fails too.
  expect(manifest.match(/<uses-permission [^>]*AD_ID"[^>]*>/g)).toEqual(
    Array(2).fill(expect.stringContaining('tools:node="remove"')),
  );
  expect(read('ios/Podfile')).toMatch(/^\$RNFirebaseAnalyticsWithoutAdIdSupport = true$/m);
});
