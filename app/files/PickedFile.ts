/** A file that the member has picked. */
export interface PickedFile {
  /** The content in Base64; empty for a file that is too large to be read. */
  image: string;
  /** Where the app's own copy lies: Android can take the address of the member's file back. */
  fileCopyUri: string;
  fileName: string;
  /** In bytes. */
  size: number;
  /** Such as "1.5 MB". */
  fileSizeFormat: string;
  type: string;
  /** Of a photo, in pixels. */
  width?: number;
  height?: number;
}
