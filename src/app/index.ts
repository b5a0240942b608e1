// Teaches a browser to load code on demand, as the texts are.
import 'expo'
import './restore'
import '@/platform/fingers'
import { afterRequests } from '@/platform/afterRequests'
import { openApp } from './open'

afterRequests(openApp)
