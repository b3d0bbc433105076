// What Node has and the phone's engine lacks: code that asks for it must fail here too.
const unknownToIntl = ['PluralRules', 'RelativeTimeFormat', 'Locale', 'ListFormat', 'DisplayNames', 'Segmenter'];
for (const name of unknownToIntl) Reflect.deleteProperty(Intl, name);

const browsersOnly = ['document', 'localStorage', 'sessionStorage', 'crypto', 'BroadcastChannel', 'WebAssembly'];
for (const name of browsersOnly) Reflect.deleteProperty(globalThis, name);

// React Native's own forms and files differ from Node's.
const { Headers, Request, Response } = require('react-native/Libraries/Network/fetch');
const { default: FormData } = require('react-native/Libraries/Network/FormData');
const { default: Blob } = require('react-native/Libraries/Blob/Blob');
const { default: File } = require('react-native/Libraries/Blob/File');
Object.assign(globalThis, { Headers, Request, Response, FormData, Blob, File });

export {};
