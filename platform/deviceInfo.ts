/*
 * Collects facts about the device and the installed app under fixed field names, and tells whether
 * the app runs on an emulator.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const isEmulator = !Device.isDevice;

/** In a browser, most of these values are null. */
export async function deviceInfo() {
  // `type` is the enum's name, not its number. It is compared with null because 0 is a valid type
  // too.
  return {
    name: Platform.OS === 'web' ? 'Navegador' : Device.deviceName,
    systemVersion: Device.osVersion,
    buildId: Device.osBuildId,
    product: Platform.OS === 'ios' ? 'in ios not available' : Device.productName,
    appVersion: Application.nativeApplicationVersion,
    appBuild: Application.nativeBuildVersion,
    brand: Device.brand,
    model: Device.modelId ?? Device.modelName,
    type: Device.deviceType === null ? null : Device.DeviceType[Device.deviceType],
    firstInstallTime: await Application.getInstallationTimeAsync(),
    manufacturer: Device.manufacturer,
  };
}
