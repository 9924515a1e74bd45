export {brand, modelName, osVersion, platformApiLevel} from 'expo-device';
