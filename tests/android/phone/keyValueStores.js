const {version} = require('react-native-nitro-modules/package.json');
const anyModule = require('./anyModule');

function createStore({id}) {
  const values = (phone.stores[id] ??= new Map());
  const get = key => values.get(key);
  return {
    get length() {
      return values.size;
    },
    set: (key, value) => void values.set(key, value),
    getString: get,
    getNumber: get,
    getBoolean: get,
    contains: key => values.has(key),
    remove: key => values.delete(key),
    getAllKeys: () => [...values.keys()],
    clearAll: () => values.clear(),
  };
}

const nothing = () => undefined;
const objects = {MMKVFactory: {createMMKV: createStore, defaultMMKVInstanceId: 'default'}};

globalThis.NitroModulesProxy = anyModule(
  {version, createHybridObject: name => anyModule({...objects[name]}, nothing)},
  nothing,
);
