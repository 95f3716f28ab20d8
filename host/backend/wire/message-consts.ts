/** Where a message's header holds what. */
export const MessageConsts = {
  TAGS: 'qz',
  HEADER_SIZE: 64,
  HEADER_SERIAL_NO: 2,
  HEADER_INDEX_RECORD_LENGTH: 10,
  HEADER_INDEX_BODY_LENGTH: 14,
  HEADER_INDEX_TYPE: 18,
  HEADER_INDEX_ID: 20,
  HEADER_INDEX_ENCRYPT_TYPE: 32,
  HEADER_INDEX_ENCRYPT_ATTACHMENT: 33,
  HEADER_INDEX_REQUEST_ID: 41,
  HEADER_INDEX_EXTRA_FIRST: 45,
  HEADER_INDEX_EXTRA_LAST: 63,
  ENCRYPT_ATTACHMENT_LENGTH: 8,
  /** So many ids of a type belong to one handler. */
  RANGE_SIZE: 10000,
} as const;

/** The kinds of values, by their code. */
export const MessageDataTypeStrings = [
  'None',
  'Byte',
  'Boolean',
  'Short',
  'Int',
  'Long',
  'Float',
  'Double',
  'String',
  'ByteArray',
] as const;
export type DataTypeName = (typeof MessageDataTypeStrings)[number];

export const MessageDataType = Object.fromEntries(MessageDataTypeStrings.map((name, code) => [name, code])) as Readonly<
  Record<DataTypeName, number>
>;
