import { CameraView } from 'expo-camera'
import { StyleSheet } from 'react-native'

/** What the camera on the learner's side sees. */
export const CameraPreview = () => <CameraView facing="front" style={StyleSheet.absoluteFill} />
